/// <summary>Puts what its object shows into a layer, and at a place there.</summary>
public sealed class AdjustRenderLayer : Component
{
    List<View> _views = [];

    public int sortingOrder { get; set; } = 1;

    /// <summary>The layer; without a name everything stays in its own.</summary>
    public string sortingLayerName { get; set; } = "";

    /// <summary>Whether it also moves what lies below the object.</summary>
    public bool childeren { get; set; }

    public void UpdateCanvase(int order, string layer)
    {
        foreach (var view in _views)
        {
            view.Order = order;
            if (layer.Length > 0)
                view.Layer = layer;
        }
    }

    protected override void OnStart()
    {
        _views = childeren ? Object.GetAllBelow<View>() : [.. Object.Components.OfType<View>()];
        UpdateCanvase(sortingOrder, sortingLayerName);
    }
}
