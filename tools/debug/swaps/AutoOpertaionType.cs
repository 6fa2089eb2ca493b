namespace ZintaroTools;

public enum AutoOpertaionType { move = 0 }
