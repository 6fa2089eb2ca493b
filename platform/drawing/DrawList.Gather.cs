namespace Zintaro.Platform;

/// <content>Brings together what shares a page, so that a window full of pictures and texts takes a few calls instead of fifty.</content>
public sealed partial class DrawList
{
    /// <summary>With more batches than this the search for neighbours costs more than it saves.</summary>
    const int MostToGather = 250;

    readonly int[] _groups = new int[MostToGather];
    Vertex[] _gathered = [];
    Batch[] _gatheredBatches = [];

    /// <summary>Draws each batch together with an earlier one of its page, if that changes nothing that is seen.</summary>
    internal void Gather()
    {
        if (_batchCount is < 3 or > MostToGather)
            return;

        var count = 0;
        for (var i = 0; i < _batchCount; i++)
            count = Math.Max(count, (_groups[i] = GroupFor(i, count)) + 1);
        if (count == _batchCount)
            return;

        if (_gathered.Length < _corners.Length)
            _gathered = new Vertex[_corners.Length];
        if (_gatheredBatches.Length < _batches.Length)
            _gatheredBatches = new Batch[_batches.Length];
        var end = 0;
        for (var group = 0; group < count; group++)
        {
            var (first, texture, bounds) = (end, default(Texture), default(Rect));
            for (var i = group; i < _batchCount; i++)
            {
                if (_groups[i] != group)
                    continue;
                ref readonly var batch = ref _batches[i];
                _corners.AsSpan(batch.FirstQuad * 4, batch.QuadCount * 4).CopyTo(_gathered.AsSpan(end * 4));
                end += batch.QuadCount;
                bounds = texture is null ? batch.Bounds : bounds.With(batch.Bounds);
                texture = batch.Texture;
            }

            _gatheredBatches[group] = new Batch(texture!, first, end - first, bounds);
        }

        _batchCount = count;
        (_corners, _gathered) = (_gathered, _corners);
        (_batches, _gatheredBatches) = (_gatheredBatches, _batches);
    }

    /// <summary>The first group of the same page that no group with something under this batch comes after; a new one if there is none.</summary>
    int GroupFor(int index, int count)
    {
        ref readonly var batch = ref _batches[index];
        var lowest = 0;
        for (var i = 0; i < index; i++)
            if (_groups[i] > lowest && _batches[i].Bounds.Touches(batch.Bounds))
                lowest = _groups[i];

        var found = count;
        for (var i = 0; i < index; i++)
            if (_groups[i] >= lowest && _groups[i] < found && _batches[i].Texture == batch.Texture)
                found = _groups[i];
        return found;
    }
}
