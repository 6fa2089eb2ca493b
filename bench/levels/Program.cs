using Zintaro.Bench;

// dotnet run -c Release --project bench/levels -- budgets
if (args is ["budgets"])
{
    Budgets.Judge();
    return;
}

// dotnet run -c Release --project bench/levels -- scan 1001 1520
if (args is ["scan", var first, var last])
{
    LevelScan.Print(int.Parse(first), int.Parse(last));
    return;
}

// dotnet run -c Release --project bench/levels -- moves [decay_type=1,drop_gravity=-60 ...]
if (args is ["moves", .. var tunings])
{
    MoveTimes.Print(tunings);
    return;
}

// dotnet run -c Release --project bench/levels -- scenes
if (args is ["scenes"])
{
    Environment.ExitCode = SceneChanges.LeaveNothing() ? 0 : 1;
    return;
}

// dotnet run -c Release --project bench/levels -- chapters
if (args is ["chapters"])
{
    Environment.ExitCode = ChapterTour.KeepsItsBudgets() ? 0 : 1;
    return;
}

// dotnet run -c Release --project bench/levels -- editor
if (args is ["editor"])
{
    Environment.ExitCode = EditorWork.KeepsItsBudgets() ? 0 : 1;
    return;
}

// dotnet run -c Release --project bench/levels -- shop
if (args is ["shop"])
{
    Environment.ExitCode = ShopOpening.FitsAFrame() ? 0 : 1;
    return;
}

// dotnet run -c Release --project bench/levels -- lists
if (args is ["lists"])
{
    Environment.ExitCode = LongLists.KeepTheirBudgets() ? 0 : 1;
    return;
}

// dotnet run -c Release --project bench/levels -- countdowns
if (args is ["countdowns"])
{
    Environment.ExitCode = Countdowns.AllocateOnlyAtTicks() ? 0 : 1;
    return;
}

// dotnet run -c Release --project bench/levels -- rate
if (args is ["rate"])
{
    LevelRate.Print();
    return;
}

// dotnet run -c Release --project bench/levels -- obstacles
if (args is ["obstacles"])
{
    CrowdedBoards.Print();
    return;
}

// dotnet run -c Release --project bench/levels -- stars content/levels/level_property.txt 60
if (args is ["stars", var checkedList, var checkedWins])
{
    Environment.ExitCode = StarScores.Hold(checkedList, int.Parse(checkedWins)) ? 0 : 1;
    return;
}

// dotnet run -c Release --project bench/levels -- --filter '*'
Benchmarks.Run(args);
Console.WriteLine($"A frame of the game in play takes up to {DrawCalls.Most()} draw calls.");
