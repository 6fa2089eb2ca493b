using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The tutorial finds all of its messages.</summary>
public sealed class GuidedbRule : TableRule<GuidedbFlatBuf>
{
    /// <summary>Each is the level and the step that it was first written for.</summary>
    const string Messages =
        "1_3 1_4 2_3 2_4 3_3 3_4 4_3 4_4 5_1 5_4 6_3 7_1 8_2 9_1 9_2 9_4 11_1 11_2 13_1 14_1 14_2 15_1 19_1 21_1 21_2 24_1 26_1 28_1 31_2 31_3 "
        + "33_1 33_2 35_1 38_1 41_1 41_2 41_3 61_1 71_1 81_1 81_2 101_1 121_1 141_1 141_2 161_1 181_1 201_1 221_1 241_1 261_1 281_1 281_2 321_1 "
        + "321_2 361_1 401_1 401_2 402_1 441_1 441_2 442_1 481_1 561_1 641_1 721_1 721_2 801_1 901_1 1001_1 1001_2 1101_1 1101_2 1151_1 1201_1 "
        + "1301_1 1401_1 1501_1";

    protected override IEnumerable<(int Row, string Sentence)> Check(List<GuidedbFlatBuf> rows) =>
        Messages.Split(' ').Except(rows.Select(row => row.ID)).Select(id => (Table, $"the message {id} is missing"))
            .Concat(Wrong(rows, row => string.IsNullOrEmpty(row.InfoKey), row => $"the message {row.ID} has no text"));
}
