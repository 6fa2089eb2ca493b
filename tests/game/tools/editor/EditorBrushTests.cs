using ZintaroTools;
using static VoZurovaRevevo.Core.EventNames;

namespace Zintaro.Tests;

public class EditorBrushTests
{
    [Fact]
    public void A_brush_is_made_from_a_cell_and_deleted_again()
    {
        var folder = new WorkFolder(1);
        var file = folder.Data + UserDfineCellManager.FILE_PATH;
        File.WriteAllText(file, "[ [1, 2],\n [] ]");
        using var designer = new Designer(folder);
        var panel = designer.World.Scenes.FindAny<CurSelCellInfoCtrl>()!;

        Show(new Tool_Cell(203, isUserDefine: false), 140, 152, 107);
        panel.selType = SelCellInfoType.game;
        panel.UpdateUI();
        panel.selCellItems[2].DelBtnOnClick();
        designer.Wait();
        designer.Press("Save as brush");
        designer.Press("Remove##140");
        Assert.Equal([itemDataType.bottomJewel], panel.delList);
        GuiHand.Press(Key.Enter);
        designer.Wait();
        Assert.Equal("[[1,2],[],[152]]", File.ReadAllText(file));

        foreach (var (id, left) in new[] { (999, "[[1,2],[],[152]]"), (1003, "[[1,2],[],[152]]"), (1000, "[[],[152]]"), (1001, "[[]]"), (1000, "[]") })
        {
            Show(new Tool_Cell(id, isUserDefine: true), 140);
            Assert.False(GuiHand.Sees("Save as brush"));
            designer.Press("Delete the brush");
            Assert.Equal(left, File.ReadAllText(file));
        }

        designer.Raise(EVENT_REFRESH_CURSEL);
        Assert.False(GuiHand.Sees("Delete the brush"));

        void Show(Tool_Cell cell, params int[] ids)
        {
            foreach (var element in ids.Select(N_ItemConfigs.Instance.GetItemConfig))
                cell.itemDict[element!.dataType] = new Tool_Item(element);
            EventSystem.Instance.PushEvent(EVENT_REFRESH_CURSEL, cell);
            designer.Wait();
        }
    }

    [Theory]
    [InlineData("[[140],[15")]
    [InlineData("{\"brush\":[140]}")]
    [InlineData("[[140],null]")]
    [InlineData("[[140,\"crate\"]]")]
    [InlineData("[[1.5,99999999999]]")]
    public void Rubbish_in_the_file_of_brushes_is_named_and_kept(string rubbish)
    {
        var folder = new WorkFolder(1);
        var file = folder.Data + UserDfineCellManager.FILE_PATH;
        File.WriteAllText(file, rubbish);
        File.WriteAllText(file + ".damaged1", "older rubbish");
        using var designer = new Designer(folder);

        designer.Wait();
        designer.Confirm("UserDefine.json.damaged2");
        EventSystem.Instance.PushEvent(EVENT_TOOL_ADDUSERDEFINE, new UserDefineCell([10]));
        designer.Wait();
        Assert.Equal(["[[10]]", "older rubbish", rubbish], new[] { "", ".damaged1", ".damaged2" }.Select(end => File.ReadAllText(file + end)));
    }
}
