namespace VoZurovaRevevo.Triple;

/// <summary>A teleporter for those who don't know the board: whether pieces fall into it, and the cell of its partner if it has one.</summary>
public readonly record struct Rec_TeleporterInfo(bool isDown = false, bool hasTarget = false, int targetCol = 0, int targetRow = 0)
{
    public static Rec_TeleporterInfo? Of(Qv_Teleporter? teleporter) => teleporter switch
    {
        null => null,
        { target: { } partner } => new(teleporter.entrance, true, partner.Column, partner.Row),
        _ => new(teleporter.entrance),
    };
}
