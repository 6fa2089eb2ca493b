namespace Provane.Adrotator;

public enum BannerSize { Standard, FullWidth }
