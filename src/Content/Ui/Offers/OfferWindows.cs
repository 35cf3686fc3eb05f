using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Heroes.Skills;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Offers;
using Skyline.Ui.Offers.Previews;
using Skyline.Ui.Offers.Trials;

namespace Skyline.Content.Ui.Offers;

/// <summary>The popups that preview a hero or a skill, or lend one for a mission. Nothing is sold.</summary>
public static class OfferWindows
{
    private const float Width = 900f;

    public static WindowList Create(UiKit kit) => new()
    {
        Popups =
        [
            (PopupLayer.Dialog, CreatePromoCharacter(kit)),
            (PopupLayer.Dialog, CreateStarterPack(kit)),
            (PopupLayer.Dialog, CreateOneTimeOffer(kit)),
            (PopupLayer.Dialog, CreateTrySkill(kit)),
            (PopupLayer.Dialog, CreateTryCharacter(kit)),
        ],
    };

    private static Template<PromoCharacterOfferView> CreatePromoCharacter(UiKit kit) => UiKit.Popup("PromoCharacterOffer", root =>
    {
        var frame = new Frame(kit, root, "offer.hero");
        var portrait = AddPortrait(frame.Stage, 0f, 50f, 320f);
        portrait.Object.Add<ImageShine>();
        var name = RewardWidgets.Centered(kit.Text(frame.Stage, "Name", TextRole.Display));
        name.Element.Pin(AnchorPoint.Bottom, 0f, 0f, Width, 110f);
        return new PromoCharacterOfferView
        {
            CloseButtons = frame.AddConfirm(),
            HeroImage = portrait,
            NameLabel = name,
            Text = frame.Text.Object.Require<LocalizedCanvasTextController>(),
            StoryFrase = "offer.hero.text",
            TrackFrase = "offer.hero.track",
        };
    });

    private static Template<StarterPackHyperCasualView> CreateStarterPack(UiKit kit) => UiKit.Popup("StarterPack", root =>
    {
        var frame = new Frame(kit, root, "offer.starter");
        var timer = RewardWidgets.IconAndNumber(kit, frame.Footer, "Time left", 40f, out var icon);
        icon.Sprite = kit.Icons.Stopwatch;
        return new StarterPackHyperCasualView
        {
            CloseButtons = frame.AddConfirm(),
            TimerLabel = timer,
            SkillPreviewView = AddSkill(kit, frame.Stage),
        };
    });

    private static Template<OneTimeOfferView> CreateOneTimeOffer(UiKit kit) => UiKit.Popup("OneTimeOffer", root =>
    {
        var frame = new Frame(kit, root, "offer.skill");
        return new OneTimeOfferView { CloseButtons = frame.AddConfirm(), SkillPreviewView = AddSkill(kit, frame.Stage) };
    });

    private static Template<TrySkillView> CreateTrySkill(UiKit kit) => UiKit.Popup("TrySkill", root =>
    {
        var frame = new Frame(kit, root, "trial.skill");
        var (closeButtons, watch, processing) = frame.AddTrialButtons();
        return new TrySkillView
        {
            CloseButtons = closeButtons,
            WatchButton = watch,
            WatchAdProcessingButton = processing,
            SkillPreviewView = AddSkill(kit, frame.Stage),
        };
    });

    private static Template<TryPromoCharacterView> CreateTryCharacter(UiKit kit) => UiKit.Popup("TryPromoCharacter", root =>
    {
        var frame = new Frame(kit, root, "trial.hero");
        var (closeButtons, watch, processing) = frame.AddTrialButtons();
        var promo = AddPortrait(frame.Stage, 170f, 0f, 340f);
        promo.Object.Add<ImageShine>();
        var name = RewardWidgets.Centered(kit.Text(frame.Stage, "Name", TextRole.Heading));
        name.Element.Pin(AnchorPoint.Bottom, 170f, 0f, Width / 2f, 60f);
        UiKit.Icon(frame.Stage, "Arrow", kit.Icons.Play, Palette.Sun).Element.Pin(AnchorPoint.Center, -70f, 0f, 64f, 64f);
        return new TryPromoCharacterView
        {
            CloseButtons = closeButtons,
            WatchButton = watch,
            WatchAdProcessingButton = processing,
            CurrentImage = AddPortrait(frame.Stage, -240f, 0f, 210f),
            PromoImage = promo,
            NameLabel = name,
        };
    });

    private static SkillPreviewView AddSkill(UiKit kit, Element stage)
    {
        var preview = RewardWidgets.SkillPreview(kit, stage, isDescribed: true);
        preview.Object.LocalScale = new Vector3(1.25f);
        return preview;
    }

    private static Image AddPortrait(Element stage, float x, float y, float size)
    {
        var portrait = UiKit.Icon(stage, "Portrait", null);
        portrait.Element.Pin(AnchorPoint.Center, x, y, size, size);
        return portrait;
    }

    /// <summary>A dialog with a picture on rays, a line of text and a row of buttons.</summary>
    private sealed class Frame
    {
        private readonly UiKit _kit;
        private readonly Dialog _dialog;

        public Frame(UiKit kit, Element root, string key)
        {
            root.Object.Add<ModalWindow>();
            root.Object.Add<EarlyPressGuard>();
            _kit = kit;
            _dialog = new Dialog(kit, root, $"{key}.title", ViewSizeType.Large);

            // After a mission's rewards the cash counter is still there, above the closing cross.
            _dialog.Panel.AnchoredPosition = new Vector2(0f, -24f);
            Stage = UiKit.Node(_dialog.Panel, "Stage").Pin(AnchorPoint.Top, 0f, 70f, Width, 480f);
            RewardWidgets.Rays(kit, Stage, 600f, Palette.Sky with { A = 0.16f });
            Text = kit.Phrase(_dialog.Panel, "Text", TextRole.Heading, $"{key}.text");
            Text.Alignment = AnchorPoint.Center;
            Text.Element.Pin(AnchorPoint.Bottom, 0f, 150f, Width + 200f, 90f);
            Footer = UiKit.Stack(_dialog.Panel, "Answers", isColumn: false, 36f).Pin(AnchorPoint.Bottom, 0f, 44f, Width, 80f);
            Footer.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        }

        public Element Stage { get; }

        public Label Text { get; }

        public Element Footer { get; }

        /// <summary>Returns all buttons that close the popup.</summary>
        public Button[] AddConfirm()
        {
            var confirm = _kit.Button(Footer, "Confirm", ButtonStyleType.CTA, "offer.confirm");
            KeyCap.AddAnswer(_kit, confirm);
            _dialog.FocusFirst(confirm);
            return [_dialog.CloseButton, confirm];
        }

        public (Button[] Close, Button Watch, ProcessingButtonView Processing) AddTrialButtons()
        {
            var skip = _kit.Button(Footer, "Skip", ButtonStyleType.Neutral, "trial.skip");
            var (watch, processing) = RewardWidgets.WatchButton(_kit, Footer, "trial.watch");
            KeyCap.AddAnswer(_kit, skip);
            KeyCap.AddAnswer(_kit, watch);
            _dialog.FocusFirst(skip);
            return ([_dialog.CloseButton, skip], watch, processing);
        }
    }
}
