/// <summary>A gift that a video may bring: it is given when the roll out of 0 to 99 lies from the first section up to the second.</summary>
public sealed record FreeGift(int Id, int Section1, int Section2, string ItemList);
