using System.Text.Json;

/// <summary>Holds the gifts that videos bring.</summary>
public sealed class JsonLoader : MonoSingleton<JsonLoader>
{
    public const string FreeGifts = "DB/freegiftdb.json";

    /// <summary>Begins the key of a gift's text; the number of its item follows.</summary>
    public const string FreeGiftText = "IDS_COMMON_GIFTFREE_";

    /// <summary>How many numbers a roll can give, and how many gifts it can choose from at most.</summary>
    public const int FreeGiftRolls = 100, MostFreeGifts = 20;

    public static JsonLoader instance => Instance;

    public List<FreeGift> FreeGiftList { get; } = [];

    /// <summary>The places in the player's list of hard levels that the map marks. There are none.</summary>
    public List<int> HardLevelList { get; } = [];

    /// <summary>Adds the gifts of the shipped file to the list.</summary>
    public void LoadFreeGift()
    {
        if (World.Current.Files.ReadContent(FreeGifts) is not { } file)
        {
            DebugWrap.LogError("Can not load freegiftdb data");
            return;
        }

        try
        {
            using var gifts = JsonDocument.Parse(file);
            foreach (var gift in gifts.RootElement.GetProperty("Award").EnumerateArray())
                FreeGiftList.Add(new FreeGift(
                    Number(gift, "Id"), Number(gift, "Section1"), Number(gift, "Section2"), gift.GetProperty("ItemList").ToString()));
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or KeyNotFoundException or FormatException or OverflowException)
        {
            DebugWrap.LogError($"The free gifts end after {FreeGiftList.Count}: {e.Message}");
        }
    }

    protected override void Init() => LoadFreeGift();

    static int Number(JsonElement gift, string name) => int.Parse(gift.GetProperty(name).ToString());
}
