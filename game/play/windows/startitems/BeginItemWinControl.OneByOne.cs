/// <content>Variant B: the tokens leap out of the gift one after another.</content>
public sealed partial class BeginItemWinControl
{
    const int ArcPoints = 10;
    const float SecondsPerPoint = 0.07f, ClosingSeconds = 0.8f;

    public delegate void MoveComplete();

    /// <summary>How far the control point of an arc lies above its middle, in cells.</summary>
    public float shootHeight { get; set; } = 10;

    public float shootInterval { get; set; } = 0.5f;
    public float shootStartWait { get; set; } = 0.5f;
    public float shootEndWait { get; set; } = 0.5f;

    public static Vector3 GetBezierPoint(float t, Vector3 start, Vector3 center, Vector3 end) =>
        GameManagerSplit.GetBezierPoint(t, start, center, end);

    /// <param name="targetJewelList">Not read: each token knows its jewel.</param>
    public IEnumerator<Wait> PlayActionB(List<PropsTargetJewel> targetJewelList)
    {
        _moveCount = 0;
        Pause();
        yield return Wait.Seconds(shootStartWait);

        var canvas = World.Scenes.Find(Canvases.Main);
        foreach (var token in JewelForwardList.Where(token => !token.IsDestroyed))
        {
            ForwardUseProp(canvas, token);
            yield return Wait.Seconds(shootInterval);
        }

        yield return Wait.Seconds(shootEndWait);
        StartDelayCloseWin();
    }

    public void StartDelayCloseWin() => StartRoutine(DelayColoseWin());

    public IEnumerator<Wait> DelayColoseWin()
    {
        while (_moveCount >= 1)
            yield return Wait.Frame;
        ani.Play(CloseClip);
        yield return Wait.Seconds(ClosingSeconds);
        CloseWin();
    }

    public void ForwardUseProp(SceneObject? canvas, JewelForwardUseControl token)
    {
        if (canvas is not null)
            token.Object.SetParent(canvas, keepWorldPlace: true);
        token.Object.Active = true;
        token.Show();
        ani.Play(ShotClip);
        if (token.replaceJewel is { } jewel)
            ForwardUsePropJewel(token, jewel);
        else if (MovesOf(token.propsType) > 0)
            ForwardUsePropStep(token);
    }

    public void ForwardUsePropJewel(JewelForwardUseControl token, Qv_Jewel jewel) => Leap(token, jewel.Position, token.Hide);

    public void ForwardUsePropStep(JewelForwardUseControl token)
    {
        if (MoveText is { } counter)
            Leap(token, counter.Position, Land);
        else
            Land();

        void Land()
        {
            AddMoveByProps(token.propsType);
            token.Hide();
        }
    }

    /// <summary>Moves a thing over an arc. That takes the same time however far it is.</summary>
    public void BezierMove(SceneObject thing, Vector3 start, Vector3 end, MoveComplete complete)
    {
        var center = (start + end) / 2 + shootHeight * Vector3.UnitY;
        var arc = thing.Sequence();
        for (var i = 1; i <= ArcPoints; i++)
            arc.Append(thing.MoveTo(GetBezierPoint((float)i / ArcPoints, start, center, end), SecondsPerPoint).Ease(Ease.Linear));
        arc.Call(complete.Invoke);
    }

    void Leap(JewelForwardUseControl token, Vector3 goal, MoveComplete landed)
    {
        _moveCount++;
        BezierMove(token.Object, token.Position, goal, () =>
        {
            _moveCount--;
            landed();
        });
    }
}
