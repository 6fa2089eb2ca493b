/// <content>Variant A: all tokens fly at once, in straight lines.</content>
public sealed partial class BeginItemWinControl
{
    public float WaitToFlyTime { get; set; } = 2;

    /// <summary>The seconds of a flight.</summary>
    public float BeginItemTime2 { get; set; } = 1;

    Label? MoveText => World.Scenes.Find(nameof(HeaderMoves))?.Get<HeaderMoves>()?.moveText;

    public IEnumerator<Wait> PlayAction()
    {
        _moveCount = 0;
        Pause();
        yield return Wait.Seconds(WaitToFlyTime);

        ClearTheView();
        var canvas = World.Scenes.Find(Canvases.Highest);
        var nothingFlies = true;
        foreach (var token in JewelForwardList.Where(token => !token.IsDestroyed))
        {
            if (canvas is not null)
                token.Object.SetParent(canvas, keepWorldPlace: true);
            nothingFlies &= !Send(token);
        }

        if (!nothingFlies)
            yield break;
        yield return Wait.Seconds(BeginItemTime2);
        CloseWin();
    }

    /// <summary>Moves an icon onto the move counter, shrinking it on the way, and destroys it.</summary>
    public IEnumerator<Wait> MoveToHead(SceneObject icon, float waitTime, bool closes)
    {
        const int steps = 30;
        const float shrinking = 0.03f;
        yield return Wait.Seconds(waitTime);
        if (World.Scenes.Find(nameof(HeaderMoves)) is { } counter)
        {
            var stride = (counter.Position - icon.Position) with { Z = 0 } / steps;
            for (var i = 0; i < steps; i++)
            {
                icon.Position += stride;
                icon.LocalScale -= new Vector2(shrinking);
                yield return Wait.Frame;
            }
        }

        icon.Destroy();
        if (closes)
            prop.Close();
    }

    /// <summary>Starts a token on its way, and answers whether it has a goal.</summary>
    bool Send(JewelForwardUseControl token)
    {
        token.ani.Play(JewelForwardUseControl.StraightClip);
        if (token.replaceJewel is { } jewel)
        {
            FlyStraight(token, jewel.Position, null);
            return true;
        }

        if (MovesOf(token.propsType) == 0)
        {
            if (token.propsType != propsType.doubleMissilePre)
                token.ani.Stop();
            return false;
        }

        if (MoveText is { } counter)
        {
            FlyStraight(token, counter.Position, () => AddMoveByProps(token.propsType));
        }
        else
        {
            AddMoveByProps(token.propsType);
            CloseWin();
        }

        return true;
    }

    void FlyStraight(JewelForwardUseControl token, Vector3 goal, MoveComplete? landed)
    {
        _moveCount++;
        token.Object.MoveTo(goal, BeginItemTime2).Ease(Ease.InOutQuad).Then(() =>
        {
            _moveCount--;
            landed?.Invoke();
            CloseWin();
        });
    }
}
