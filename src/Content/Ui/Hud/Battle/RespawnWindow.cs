using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.Respawn;
using Skyline.Units.Player;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>The popup that asks how to go on after a hero has fallen.</summary>
internal static class RespawnWindow
{
    public static Template<RespawnView> Create(UiKit kit) => new("Respawn", () =>
    {
        var tree = new SceneObject("Respawn") { IsActive = false };
        var root = tree.Add<Element>().Fill();
        tree.Add(new Box { Style = new BoxStyle { Fill = Palette.Ink with { A = 0.72f } } });
        tree.Add<ModalWindow>();
        tree.Add<EarlyPressGuard>();

        var panel = kit.Panel(root, "Panel").Pin(AnchorPoint.Center, 0f, -30f, 1040f, 400f);
        UiKit.Icon(panel, "Burst", kit.Icons.Burst).Element.Pin(AnchorPoint.Top, 0f, -170f, 340f, 340f);
        var title = kit.Phrase(panel, "Title", TextRole.Display, "respawn.title");
        title.Alignment = AnchorPoint.Center;
        title.IsWrapped = false;
        title.Element.Pin(AnchorPoint.Top, 0f, -65f, 960f, 130f);

        var row = UiKit.Stack(panel, "Answers", isColumn: false, 32f).Pin(AnchorPoint.Bottom, 0f, 40f, 960f, 80f);
        row.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        var (watch, busy) = RewardWidgets.WatchButton(kit, row, "respawn.watch");
        KeyCap.AddAnswer(kit, watch);
        var options = Enum.GetValues<RespawnButtonOption>().Select(option => AddOption(kit, panel, row, option)).ToArray();
        tree.Add(new RespawnView
        {
            RespawnButton = watch,
            WatchAdProcessingButton = busy,
            RetryButtons = [.. options.Select(static option => option.Button)],
            Options = [.. options.Select(static option => option.Container)],
            ShowAnimation = panel.Object.Add<UiAnimator>().With(WindowAnimations.PopIn()),
        });
        return tree;
    });

    private static (Button Button, RespawnView.RespawnOptionContainer Container) AddOption(
        UiKit kit, Element panel, Element row, RespawnButtonOption option)
    {
        var text = kit.Phrase(panel, $"{option} text", TextRole.Heading, $"respawn.{option}.text");
        text.Alignment = AnchorPoint.Center;
        text.Element.Fill(new Margins(60f, 170f, 60f, 140f));
        var button = kit.Button(row, $"{option}", ButtonStyleType.CTA, $"respawn.{option}");
        if (option == RespawnButtonOption.Restart)
        {
            button.Object.Add(new RestartWording
            {
                Text = text.Object.Require<LocalizedCanvasTextController>(),
                Answer = button.Object.GetInChildren<LocalizedCanvasTextController>()!,
            });
        }

        KeyCap.AddAnswer(kit, button);
        if (option == RespawnButtonOption.Continue)
        {
            button.Object.Add(new ButtonShortcut { Action = InputActions.Back });
        }

        return (button, new(option, [text.Object, button.Object]));
    }
}
