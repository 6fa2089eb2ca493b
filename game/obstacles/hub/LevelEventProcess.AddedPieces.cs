namespace VoZurovaRevevo.Triple;

/// <content>Hands the requests for new ice and lawn on to <see cref="AddElePlaying"/>.</content>
public sealed partial class LevelEventProcess
{
    void HearAddedPieces(string cmd, object? p)
    {
        switch (cmd)
        {
            case EventNames.EVENT_ADD_PIECE when PieceAtCell.Read(p) is { } piece:
                AddElePlaying.Instance.AddPiece(piece);
                break;
            case EventNames.EVENT_POWERUP_JEWEL_WITH_SPREAD when AtCell.Read(p) is var (column, row):
                AddElePlaying.Instance.AddSpreadUnderPowerUp(column, row);
                break;
            default:
                Payloads.Unread(cmd, p);
                break;
        }
    }
}
