using System.Text.Json.Nodes;

namespace VoZurovaRevevo.Triple;

/// <content>The writer of level files.</content>
public sealed partial class N_LevelConfig
{
    public string GetJsonStr()
    {
        var json = new JsonObject
        {
            ["Id"] = id,
            ["Col"] = col,
            ["Row"] = row,
            ["Version"] = GameDefine.CONFIG_FORMAT_VERSION,
            ["Base"] = baseConfig.GetJsonDict(),
        };
        if (exValueDict.Count > 0)
            json["ExValue"] = ExValueUtil.DictToList(exValueDict, GameDefine.CONFIG_FORMAT_VERSION).ToJson();

        var targets = new JsonArray();
        foreach (var target in targetList)
            targets.Add(target.GetJsonDict());
        json["Target"] = targets;

        foreach (var (number, cells) in jumpLineDict)
            json[JumpLineKey(number)] = cells.ToJson();

        WriteLayers(json);
        if (mulDisplayInfo.Count > 0)
            json["MDI"] = new JsonArray([.. mulDisplayInfo.Select(section => (JsonNode)section.ToString())]);
        return json.ToJsonString();
    }

    /// <summary>Writes "folder/res.json"; false when that failed, or would erase elements that the catalogue lacks.</summary>
    public bool SaveToFile(string res, string folder)
    {
        if (UnknownElements.Count > 0)
        {
            DebugWrap.LogError($"{res} is not saved: it holds elements that the catalogue lacks.");
            return false;
        }

        return LevelLoader.IsPlainName(res) && FileIO.SavData($"{folder}/{res}.json", GetJsonStr());
    }

    void WriteLayers(JsonObject json)
    {
        var spawners = new JsonArray();
        var settings = new JsonArray();
        for (var layer = 0; layer < itemConfigDict.Length; layer++)
        {
            // Those cells follow from the jump lines.
            if (layer == (int)itemDataType.jumperline)
                continue;

            var ids = new JsonArray();
            var isEmpty = true;
            for (var c = 0; c < col; c++)
            {
                for (var r = 0; r < row; r++)
                {
                    var item = itemConfigDict[layer][c, r];
                    ids.Add((JsonNode)(item?.id ?? Nothing));
                    if (item is null)
                        continue;

                    isEmpty = false;
                    if (item.itemType == itemType.SPAWN)
                    {
                        item.spawnConfig.col = c;
                        item.spawnConfig.row = r;
                        spawners.Add(item.spawnConfig.GetJsonDict());
                    }

                    if (item.dynamicValue is { } own)
                        settings.Add(own.GetJsonDict());
                }
            }

            json[LayerKey(layer)] = isEmpty ? EmptyLayer : ids;
        }

        json["SpawnList"] = spawners;
        if (settings.Count > 0)
            json["DynamicList"] = settings;
    }
}
