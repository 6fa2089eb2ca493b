namespace VoZurovaRevevo.Triple;

/// <content>The teleporters, which join two ways into one.</content>
public sealed partial class LevelData
{
    /// <summary>All ends of all teleporters; in a cell that holds two the entrance comes first.</summary>
    public List<Qv_Teleporter> teleporters { get; } = [];

    public Qv_Teleporter? GetTeleportes(int c, int r)
    {
        foreach (var teleporter in teleporters)
            if (teleporter.Column == c && teleporter.Row == r)
                return teleporter;
        return null;
    }

    /// <summary>Whether pieces come out of a teleporter here.</summary>
    public bool HaveArriveTeleporter(int c, int r) => GetTeleportes(c, r) is { entrance: false };

    /// <summary>False while a teleporter has a piece to move.</summary>
    public bool TeleportersLanded()
    {
        foreach (var teleporter in teleporters)
            if (teleporter.CanTeleport())
                return false;
        return true;
    }

    void InitTeleporter(int m, int n, N_ItemConfig record)
    {
        var settings = record.dynamicValue as Teleporterconf ?? new Teleporterconf();
        if (record.externdValue == 1)
        {
            DisplayTeleporter(settings.inId, m, n, TemplateOf(GameDefine.TELEPORTER_ENTRANCE_ID), isEntrance: true, settings.show);
            DisplayTeleporter(settings.outId, m, n, TemplateOf(GameDefine.TELEPORTER_EXIT_ID), isEntrance: false, settings.show);
        }
        else
        {
            DisplayTeleporter(settings.id, m, n, record.templateName, isEntrance: record.lev == 0, settings.show);
        }

        if (GetDragonDropArrow(m, n) is { } arrow)
            arrow.Object.Active = false;

        static string TemplateOf(int id) => N_ItemConfigs.Instance.GetItemConfig(id)?.templateName ?? "";
    }

    void DisplayTeleporter(int code, int c, int r, string template, bool isEntrance, bool show)
    {
        var made = Place(template, c, r) ?? new SceneObject("teleporter") { Position = new(c, r, 0) };
        var teleporter = made.GetOrAdd<Qv_Teleporter>();
        teleporter.Code = code;
        teleporter.Column = c;
        teleporter.Row = r;
        teleporter.entrance = isEntrance;
        teleporter.dir = DirectionAt(c, r);
        made.Rotation = AngleOf(teleporter.dir);
        if (!show)
            teleporter.Hide();
        teleporters.Add(teleporter);
    }

    /// <summary>Gives each exit its entrance and lets the way of the pieces run on through the pair.</summary>
    void ProcessTeleporters()
    {
        foreach (var entrance in teleporters)
        {
            if (!entrance.entrance)
                continue;
            foreach (var exit in teleporters)
            {
                if (exit.entrance || exit.Code != entrance.Code)
                    continue;
                exit.target = entrance;
                var from = QvMapData.Instance.GetGravityInfo(entrance.Column, entrance.Row);
                var to = QvMapData.Instance.GetGravityInfo(exit.Column, exit.Row);
                if (to is { pre: null })
                    to.pre = from;
                if (from is { next: null })
                    from.next = to;
            }
        }
    }
}
