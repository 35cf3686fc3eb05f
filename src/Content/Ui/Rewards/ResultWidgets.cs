using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Content.Audio;
using Skyline.Content.Ui.Hud.Markers;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Presentation.Input;
using Skyline.Ui.Dialogue;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Rewards.Flight;
using Skyline.Ui.Rewards.Results;

namespace Skyline.Content.Ui.Rewards;

/// <summary>What the screens after a mission share: backdrop, header, income counter and the way on.</summary>
internal static class ResultWidgets
{
    public const string CompleteKey = "results.complete";
    public const string FailKey = "results.failed";

    /// <summary>The icon of each kind of mission is that of its marker, both where its name is announced and in its results.</summary>
    public static IEnumerable<SpriteAsset> CreateMissionIcons(UiIcons icons) =>
    [
        .. IndicatorStyles.Create(icons).IndicatorSettingsList.SelectMany(static marker => new SpriteAsset[]
        {
            new(MissionsJournalPopupViewMediator.GetIconId(marker.Type), marker.Icon!),
            new(FinishedMission.GetIconId(marker.Type), marker.Icon!),
        }),
        new(FinishedMission.GetIconId(IndicatorType.None), icons.Star),
    ];

    public static MissionCompleteBackgroundView Background(UiKit kit, Element parent, float opacity)
    {
        var image = UiKit.Node(parent, "Background").Fill().Object.Add(new Image
        {
            Sprite = kit.Icons.Rewards.Sheet, KeepsAspect = false, Color = Color.White with { A = opacity }, HidesWorld = opacity == 1f,
        });
        image.Element.Fill(-60f);
        RewardWidgets.Rays(kit, image.Element, 2600f, Palette.Paper with { A = 0.07f });
        UiKit.Node(image.Element, "Dots").Fill().Object.Add(new Halftone
        {
            Color = Palette.Ink with { A = 0.35f }, Spacing = 34f, Reach = 0.45f, Direction = new Vector2(0.35f, -1f),
        });
        return image.Object.Add(new MissionCompleteBackgroundView
        {
            BackgroundImage = image,
            CompletedMaterial = Gradient(Color.Hex(0x1F74DE), Color.Hex(0x3B2A9E)),
            FailedMaterial = Gradient(Color.Hex(0x6E1F3E), Palette.Night),
        });
    }

    public static LevelRewardsHeaderView Header(UiKit kit, Element board)
    {
        var header = UiKit.Node(board, "Header").Pin(AnchorPoint.TopLeft, 48f, 30f, 1400f, 170f);
        AutoPlay.Add(header, WindowAnimations.SlideIn());
        header.Object.Add<EarlyPressGuard>();
        var frame = UiKit.Icon(header, "Frame", null);
        frame.Element.Pin(AnchorPoint.Left, 0f, 0f, 170f, 170f);
        var icon = UiKit.Icon(frame.Element, "Icon", null, Palette.Ink);
        icon.Element.Fill(48f);
        var main = kit.Phrase(header, "Main", TextRole.Display, null);
        main.Size = 80f;
        main.IsWrapped = false;
        main.Element.Pin(AnchorPoint.Left, 196f, 6f, 1200f, 100f);
        var additional = kit.Phrase(header, "Additional", TextRole.Caption, null);
        additional.Element.Pin(AnchorPoint.BottomLeft, 200f, -6f, 1200f, 36f);
        return header.Object.Add(new LevelRewardsHeaderView
        {
            IconImage = icon,
            Frame = frame,
            MainText = main.Object.Require<LocalizedCanvasTextController>(),
            AdditionalText = additional.Object.Require<LocalizedCanvasTextController>(),
            Complete = new(kit.Icons.Rewards.Medal, CompleteKey, "results.delivered", Palette.Lime),
            Fail = new(kit.Icons.Rewards.DullMedal, FailKey, "results.late", Palette.Coral),
        });
    }

    /// <summary>Counts right below the cash counter, and jumps into it.</summary>
    public static IncomeView Income(UiKit kit, Element board)
    {
        var income = UiKit.Node(board, "Income").Pin(AnchorPoint.TopRight, 48f, 128f, 290f, 70f);
        var text = RewardWidgets.Centered(kit.Text(income, "Amount", TextRole.Title));
        text.Size = 60f;
        text.Color = Palette.Lime;
        var show = new UiClip("Show", 0.2f)
            .Opacity(Curve.Constant(1f)).ShiftY(Curve.Constant(0f)).Scale(Curve.Smooth((0f, 0.3f), (0.12f, 1.2f), (0.2f, 1f)));
        var hide = new UiClip("Hide", 0.18f)
            .Opacity(Curve.Linear((0.08f, 1f), (0.18f, 0f))).ShiftY(Curve.Smooth((0f, 0f), (0.18f, 80f)));
        return income.Object.Add(new IncomeView
        {
            Text = text, Animation = text.Object.Add<UiAnimator>().With(show, hide), ShowCashView = show.Name, HideCashView = hide.Name,
            DelayBeforeCollection = 0.3f,
        });
    }

    public static Button ContinueButton(UiKit kit, Element board)
    {
        var button = kit.Button(board, "Continue", ButtonStyleType.CTA, "results.continue");
        button.Element.Pin(AnchorPoint.BottomRight, 64f, 56f, 420f, 80f);
        button.Object.Add(new ButtonShortcut { Action = InputActions.Back });
        button.Object.Add<DefaultFocus>();
        KeyCap.AddAnswer(kit, button);
        return button;
    }

    /// <summary>Jumps out at the player, with a sound.</summary>
    public static UiClip Reveal(SoundDefinition sound) => new UiClip("Reveal", 0.35f)
        .Scale(Curve.Smooth((0f, 0.2f), (0.18f, 1.2f), (0.35f, 1f))).Event(0f, sound);

    private static Material Gradient(Color left, Color right) =>
        new Material("Results background").With("_Color1", left).With("_Color2", right);
}
