namespace VoZurovaRevevo.Triple;

/// <content>What the piece passes in front of, and where it is not seen yet.</content>
public partial class Qv_Jewel
{
    /// <summary>Resting pieces stay below this.</summary>
    const int Lifted = 100;

    Routine? _masked;
    List<View>? _views;

    /// <summary>Lifts the piece above its neighbours while it is swapped.</summary>
    public void SetJewelMaxAni()
    {
        PlayResetAni();
        SetOrder(Lifted);
    }

    /// <summary>Puts the piece back among its neighbours.</summary>
    public void ResetJewelMaxAniTips() => SetOrder(0);

    /// <summary>Keeps the piece among its neighbours while another is lifted over it.</summary>
    public void SetJewelMinAni() => ResetJewelMaxAniTips();

    /// <summary>Shows the piece in front of those that gather into it, yet behind its chain or ice.</summary>
    internal void SetChosen(bool chosen)
    {
        if (JewelPic is { } picture)
            picture.Order = picture.Order / Lifted * Lifted + PictureOrder + (chosen ? 1 : 0);
    }

    /// <summary>Shows the piece, and the chain on it, above the shade that a hint lays over the board.</summary>
    public void UpdateSortingOrder_Hint(bool isbeyond_hint)
    {
        var layer = isbeyond_hint ? Layers.Effect : Layers.Cage;
        SetLayer(layer);
        if (GameManager.current is not null && IsCellLock())
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_SET_BLOCKSORTINGLAYER, new BlockLayer(column, row, itemType.CHAIN, layer));
    }

    /// <summary>Shows the piece only inside or outside the masks of the board.</summary>
    public void SetSpriteMaskInteraction(Masking masking)
    {
        if (JewelPic is null || JewelPic.Masking == masking)
            return;
        foreach (var view in ResetRenderList())
            view.Masking = masking;
    }

    /// <summary>Hides what has not yet come out of a spawner.</summary>
    public void OnDropCallBack(moveDir dir) => HideUntilEntered(Masking.Outside, dir);

    /// <summary>Grows out of the ring of a teleporter.</summary>
    public void OnTeleport(Qv_Teleporter exit)
    {
        _masked?.Stop();
        if (JewelPic is { } picture)
            _masked = StartRoutine(ComeOut(picture.Object, exit));
    }

    /// <summary>The piece itself falls from the cell before, which may be another's.</summary>
    IEnumerator<Wait> ComeOut(SceneObject picture, Qv_Teleporter exit)
    {
        var cell = new Vector2(exit.Column, exit.Row);
        while (Vector2.Distance(new Vector2(Position.X, Position.Y), cell) is var left and > 0.01f && (column, row) == (exit.Column, exit.Row))
        {
            picture.Position = new Vector3(Vector2.Lerp(cell, exit.Ring, left), 0);
            picture.LocalScale = new Vector2(1 - Math.Min(left, 1));
            yield return Wait.Frame;
        }

        picture.LocalPosition = default;
        picture.LocalScale = Vector2.One;
    }

    void HideUntilEntered(Masking masking, moveDir dir)
    {
        SetSpriteMaskInteraction(masking);
        _masked?.Stop();
        _masked = StartRoutine(SetSpriteMaskCo(dir, column, row));
    }

    IEnumerator<Wait> SetSpriteMaskCo(moveDir dir, int col, int r)
    {
        while (!Qv_Teleporter.IsArriveCoordinate((eleDir)dir, new QvVector2Int(col, r), Position))
            yield return Wait.Frame;
        SetSpriteMaskInteraction(Masking.None);
    }

    void SetOrder(int lift)
    {
        foreach (var view in ResetRenderList())
            view.Order = view.Order % Lifted + lift;
    }

    void SetLayer(string layer)
    {
        foreach (var view in ResetRenderList())
            view.Layer = layer;
    }

    /// <summary>Collects anew all that shows the piece. The list is the same at each call.</summary>
    List<View> ResetRenderList()
    {
        (_views ??= []).Clear();
        JewelTipsAni?.Object.Collect(_views, alsoSleeping: true);
        return _views;
    }
}
