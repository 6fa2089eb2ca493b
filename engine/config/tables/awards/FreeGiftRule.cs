namespace VoZurovaRevevo.Triple;

/// <summary>Every roll of a free gift brings one that can be read.</summary>
public sealed class FreeGiftRule : IContentRule
{
    public IEnumerable<Fault> Check(ContentSources sources)
    {
        var gifts = JsonLoader.Instance.FreeGiftList;
        return Enumerable.Range(0, JsonLoader.FreeGiftRolls).Where(roll => gifts.Count(gift => gift.Section1 <= roll && roll < gift.Section2) != 1).Take(1)
            .Select(roll => $"the roll {roll} does not bring one gift")
            .Concat(gifts.Where(gift => gift.Id is < 1 or > JsonLoader.MostFreeGifts).Select(gift => $"the gift {gift.Id} has no place in the window"))
            .Concat(gifts.Where(gift => gift.ItemList.Split(':').Any(award => GameItem.Read(award) is null))
                .Select(gift => $"the gift {gift.Id} has a field that is no number"))
            .Select(sentence => sources.InLine(JsonLoader.FreeGifts, 0, sentence));
    }
}
