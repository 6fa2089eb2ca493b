/// <content>The parts of the window, which its template sets.</content>
public sealed partial class ObjectivesNewControl
{
    SceneObject _levelRoot = null!, _unreadable = null!;
    Frame _boosterBand = null!;
    StarRow _stars = null!;
    ItemInfoControl _tip = null!;
    Label _coinText = null!;
    Image _floorChest = null!;

    public LocalizationText _LevelNumberText { get; private set; } = null!;
    public SceneObject starGo { get; private set; } = null!;
    public SceneObject[] Stars { get; private set; } = [];
    public SceneObject loopCrownBgSceneObject { get; private set; } = null!;
    public SceneObject[] TargetList { get; private set; } = [];

    /// <summary>Marks a level against time.</summary>
    public SceneObject[] starToGold { get; private set; } = [];

    public SceneObject towerProgressRoot { get; private set; } = null!;
    public GoldLifeDisplay goldLife { get; private set; } = null!;
    public SceneObject coin => _coinText.Object.Parent!;
    public ProgressBar slider { get; private set; } = null!;
    public SceneObject sliderImg3 { get; private set; } = null!;
    public SceneObject sliderImg5 { get; private set; } = null!;

    public Image[] ChooseItemIcon { get; } = new Image[Boosters];
    public Label[] ChooseItemText { get; } = new Label[Boosters];

    /// <summary>Hidden, each on a booster's icon, from the left: lessons point at them.</summary>
    public SceneObject[] ChooseItemNumPic { get; } = new SceneObject[Boosters];

    public Image[] ChooseItemBgPic { get; } = new Image[Boosters];
    public SceneObject[] ChooseItemOkPic { get; } = new SceneObject[Boosters];
    public SceneObject[] ChooseItemAddPic { get; } = new SceneObject[Boosters];
    public Button[] ChooseItemBtn { get; } = new Button[Boosters];
    public PopupOpener shoppropPopup { get; private set; } = null!;
    public SceneObject ItemInfoObj => _tip.Object;
    public Label ItemInfoText => _tip.Text;

    public SceneObject btnRoot { get; private set; } = null!;
    public ClipPlayer buttonAni { get; private set; } = null!;
    public Button StartBtn { get; private set; } = null!;
    public SceneObject StarBtnObj => StartBtn.Object;

    /// <summary>Stands in the place of <see cref="StarBtnObj"/> while a video is offered, and holds the next two.</summary>
    public SceneObject PlayGameADBtn { get; private set; } = null!;

    public SceneObject PlayWithoutVideo { get; private set; } = null!;
    public SceneObject PlayWithVideo { get; private set; } = null!;
    public SceneObject InfiniteLifeObj { get; private set; } = null!;
    public SceneObject InfiniteLifeObjAD { get; private set; } = null!;
    public SceneObject awardItemEffect { get; private set; } = null!;
    public Image awardItemEffectIcon { get; private set; } = null!;
    public SceneTransition transition { get; private set; } = null!;

    public SceneObject MaskPic { get; private set; } = null!;
    public SceneObject GuideHand { get; private set; } = null!;

    public SceneObject dropObj { get; private set; } = null!;
    public Image dropIcon { get; private set; } = null!;
    public Label dropNum { get; private set; } = null!;
    public Label dropNum_loop { get; private set; } = null!;
    public SceneObject dropTextGo_normal => dropNum.Object;
    public SceneObject dropTextGo_loop => dropNum_loop.Object;
    public SceneObject doubleDropLastTimeGo => doubleDropLastTimeText.Object.Parent!;
    public Label doubleDropLastTimeText { get; private set; } = null!;

    public SceneObject rankingGo { get; private set; } = null!;
    public Label rankText { get; private set; } = null!;
    public Label rankActivityLastTimeText { get; private set; } = null!;
    public SceneObject starRankingGo { get; private set; } = null!;
    public Label starRankText { get; private set; } = null!;

    public SceneObject winStreakRoot { get; private set; } = null!;
    public ProgressBar winStreakSlider { get; private set; } = null!;
    public Label winStreakText => winStreakSlider.Text;
    public SceneObject[] winStreakIcon { get; private set; } = [];
}
