namespace VoZurovaRevevo.Triple;

/// <content>The bowls of a target stop together, and each takes its cover with it.</content>
public sealed partial class LevelEventProcess
{
    void HearDogFood(string cmd, object? p)
    {
        if (cmd == EventNames.EVENT_HIT_BLOCK_TO_DIE)
            HitBlockToDeath(p);
        else if (p is TargetType target)
            DogFoodComplete(target);
    }

    static void DogFoodComplete(TargetType targetType)
    {
        foreach (var bowl in EleManager.Instance.dogFoodList)
            if (bowl.targetType == targetType)
                bowl.Alive()?.OnStopWorking();
    }

    static void HitBlockToDeath(object? p)
    {
        if (AtCell.Read(p) is not var (column, row) || GameManager.current?.level?.GetTopBlockAtLocationInView(column, row) is not { } cover)
            return;
        cover.HitLives = 1;
        cover.OnHit(new HitArgs { column = column, row = row });
    }
}
