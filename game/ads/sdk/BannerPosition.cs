namespace Provane.Adrotator;

public enum BannerPosition { Bottom, Top }
