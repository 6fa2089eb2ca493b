namespace Provane.Adrotator;

/// <summary>A banner. Once loaded it is seen, unless it is hidden.</summary>
public interface IBannerView : IAd
{
    void Hide();
}
