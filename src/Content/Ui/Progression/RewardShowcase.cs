using System.Numerics;
using Skyline.Content.Ui.Heroes;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Presentation.Stands;
using Skyline.Ui.Progression.Rewards;

namespace Skyline.Content.Ui.Progression;

/// <summary>The middle of a reward window: the reward large on rays, and beside it a column for its preview and details.</summary>
internal sealed class RewardShowcase
{
    private readonly UiKit _kit;
    private readonly Element _board;
    private readonly Image _icon;
    private readonly Image _stand;
    private readonly Image _skin;

    public RewardShowcase(UiKit kit, Element board, bool showsProgressionStand)
    {
        _kit = kit;
        _board = board;
        var row = UiKit.Stack(board, "Showcase", isColumn: false, 90f).At(0f, 10f, 1700f, 640f);
        row.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        Art = UiKit.Node(row, "Art");
        Art.SizeDelta = new Vector2(620f);
        RewardWidgets.Rays(kit, Art, 760f, Palette.Sky with { A = 0.3f });
        _icon = UiKit.Icon(Art, "Icon", null).At(0f, 0f, 380f, 380f);
        _stand = UiKit.Icon(Art, "Stand", null).At(0f, 0f, 760f, 760f);
        _stand.Object.Add(new StandImage { ShowsProgressionStand = showsProgressionStand });
        _skin = UiKit.Icon(Art, "Skin", null).At(300f, -190f, 200f, 200f);

        Details = UiKit.Stack(row, "Details", isColumn: true, 24f);
        Details.Object.Require<StackLayout>().Stretches = false;
        var (player, _) = SkillWidgets.Video(Details, "Video");
        player.Object.Require<Element>().SizeDelta = new Vector2(672f, 378f);
        Video = board.Object.Add(new RewardVideo { Player = player, Frame = player.Object });
    }

    public Element Art { get; }

    public Element Details { get; }

    public RewardVideo Video { get; }

    /// <summary>Takes the window's own objects for the layout of skills, and for what can be equipped.</summary>
    public RewardDisplay Build(Image districtIcon, SceneObject[] skill, SceneObject[] equip)
    {
        var title = _kit.Line(_board, "Title", TextRole.Title).At(0f, -350f, 1000f, 90f);
        title.FraseText!.Size = 68f;
        return new RewardDisplay
        {
            Layouts = new Dictionary<DistrictProgressionRewardViewType, SceneObject[]>
            {
                [DistrictProgressionRewardViewType.Cash] = [_icon.Object],
                [DistrictProgressionRewardViewType.Character] = [_stand.Object, Details.Object, .. equip],
                [DistrictProgressionRewardViewType.Skill] = [Details.Object, .. skill],
                [DistrictProgressionRewardViewType.Gadget] = [_icon.Object, Details.Object, .. equip],
                [DistrictProgressionRewardViewType.Skin] = [_stand.Object, _skin.Object, .. equip],
            },
            Title = title,
            CashTitleFrase = _kit.FindPhrase("progression.cash"),
            DistrictIcon = districtIcon,
            Icon = _icon,
            SkinIcon = _skin,
            Video = Video,
        };
    }
}
