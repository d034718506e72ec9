import "../../../../app";
