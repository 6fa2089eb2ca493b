/// <summary>What the game could report to the social network.</summary>
public enum AppEventName { Purchase, CoinSpend, AdView, AchievedLevel, RateGame }
