namespace ZintaroTools;

/// <summary>What an element is picked for.</summary>
public enum selectWinType { probItem = 1, listItem = 2, showItem = 3, ghostWallCollectItem = 4, batteryItem = 5, fishTank = 6 }
