namespace Zintaro.Platform;

/// <summary>A small room: a blur, then eight echoes that feed one another and grow duller, half heard left, half right.</summary>
sealed class Room(double tail)
{
    const int Echoes = 8;

    /// <summary>Samples that each way through the room takes; no two have a common measure, or the room would ring.</summary>
    static readonly int[] Blurs = [113, 199, 331, 557], Ways = [887, 1033, 1201, 1361, 1531, 1709, 1877, 2053];

    readonly double[][] _blurs = [.. Blurs.Select(length => new double[length])];
    readonly double[][] _echoes = [.. Ways.Select(length => new double[length])];
    readonly double[] _keep = [.. Ways.Select(length => Exact.Fall(Math.Max(tail, 0.01) * Synth.Rate / length))];
    readonly double[] _now = new double[Echoes];
    int _time;

    public (double Left, double Right) Next(double sample)
    {
        foreach (var blur in _blurs)
        {
            double late = blur[_time % blur.Length], fresh = sample - 0.6 * late;
            blur[_time % blur.Length] = fresh;
            sample = late + 0.6 * fresh;
        }

        double left = 0, right = 0;
        for (var i = 0; i < Echoes; i++)
        {
            _now[i] += 0.55 * (_echoes[i][_time % Ways[i]] * _keep[i] - _now[i]);
            (left, right) = (right, left + (i < Echoes / 2 ? _now[i] : -_now[i]));
        }

        for (int i = 0, next = 1; i < Echoes; i++, next = (next + 1) % Echoes)
            _echoes[next][_time % Ways[next]] = sample + _now[i] - (i < Echoes / 2 ? left + right : -left - right) / 4;
        _time++;

        // However long the tail, the power is the same.
        var loudness = Math.Sqrt(1 - _keep[4] * _keep[4]) / 2;
        return (left * loudness, right * loudness);
    }
}
