namespace Zintaro.Platform;

/// <summary>Shakes what is seen of an object, which keeps its place meanwhile.</summary>
sealed class ShakeTween : Tween
{
    readonly SceneObject _owner;
    readonly Shake _shake;
    readonly Rng _chance;
    readonly int _jolts;
    int _jolt;
    float _angle;
    Vector2 _from;
    Vector2 _to;

    public ShakeTween(Motion motion, SceneObject owner, in Shake shake)
        : base(motion, owner, shake.Seconds)
    {
        _owner = owner;
        _shake = shake;
        _chance = motion.Sparkle;
        _jolts = Math.Max(2, (int)(shake.Seconds * shake.Count));
        Ease(Platform.Ease.Linear);
    }

    private protected override void Begin()
    {
        _angle = _chance.Range(0, 360f);
        _to = Next();
    }

    private protected override void Show(float done)
    {
        var at = done * _jolts;
        while (_jolt + 1 < at)
        {
            _jolt++;
            _from = _to;
            _to = _jolt == _jolts - 1 ? Vector2.Zero : Next();
        }

        _owner.Offset = Vector2.Lerp(_from, _to, at - _jolt);
    }

    private protected override void End() => _owner.Offset = Vector2.Zero;

    Vector2 Next()
    {
        _angle += 180 + _chance.Range(-_shake.Randomness, _shake.Randomness);
        var (sin, cos) = MathF.SinCos(_angle * (MathF.PI / 180));
        var strength = _shake.Fades ? 1 - (float)_jolt / _jolts : 1;
        return new Vector2(cos * _shake.X, sin * _shake.Y) * strength;
    }
}
