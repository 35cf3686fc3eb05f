using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Presentation.Input;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Input;

namespace Skyline.Content.Ui.Dialogue;

/// <summary>The conversation screen: a speech panel between two black bars, and the answers above it.</summary>
internal static class ConversationWindow
{
    private const int AnswerCount = 3;
    private const float AnswerWidth = 520f;
    private const float PanelWidth = 1160f;
    private const float PanelHeight = 156f;
    private const float PanelMargin = 24f;
    private const float TextMargin = 60f;

    public static Template<ConversationScreenView> Create(UiKit kit) => UiKit.Popup("Conversation", root =>
    {
        AddBar(root, AnchorPoint.TopLeft, AnchorPoint.TopRight, AnchorPoint.Top);
        AddBar(root, AnchorPoint.BottomLeft, AnchorPoint.BottomRight, AnchorPoint.Bottom);
        var dialog = kit.Panel(root, "Dialog").Pin(AnchorPoint.Bottom, 0f, PanelMargin, PanelWidth, PanelHeight);
        var name = kit.Text(dialog, "Name", TextRole.Title);
        name.Size = 34f;
        name.Alignment = AnchorPoint.Center;
        name.IsWrapped = false;
        name.Element.Pin(AnchorPoint.Top, 0f, 6f, PanelWidth - 2f * TextMargin, 42f);
        UiKit.Shape(dialog, "Divider", new BoxStyle { Fill = Palette.Steel, Radius = 2f })
            .Pin(AnchorPoint.Top, 0f, 50f, 420f, 3f);
        var message = kit.Text(dialog, "Message", TextRole.Body);
        message.Size = 34f;
        message.Alignment = AnchorPoint.Center;
        message.IsRichText = true;
        message.ShrinksToFit = true;
        message.Element.Pin(AnchorPoint.Bottom, 0f, 8f, PanelWidth - 2f * TextMargin, 90f);

        var skip = AddSkip(kit, root);
        var answers = UiKit.Stack(root, "Answers", isColumn: true, 20f)
            .Pin(AnchorPoint.BottomRight, 96f, PanelMargin + PanelHeight + 20f, AnswerWidth, 280f);
        answers.Object.Require<StackLayout>().Alignment = AnchorPoint.Bottom;
        return new ConversationScreenView
        {
            AnswerButtons = [.. Enumerable.Range(0, AnswerCount).Select(index => AddAnswer(kit, answers, index))],
            Dialog = dialog.Object,
            NameLabel = name,
            MessageLabel = message,
            SkipButton = skip,
            PlayerNameColor = Palette.Teal,
            NpcNameColor = Palette.Sun,
        };
    });

    private static void AddBar(Element root, Vector2 from, Vector2 to, Vector2 pivot)
    {
        var bar = UiKit.Shape(root, "Bar", new BoxStyle { Fill = Palette.Ink });
        bar.AnchorMin = from;
        bar.AnchorMax = to;
        bar.Pivot = pivot;
        bar.SizeDelta = new Vector2(0f, 84f);
    }

    /// <summary>The whole screen is the button; its key shows beside the panel.</summary>
    private static Button AddSkip(UiKit kit, Element root)
    {
        var area = UiKit.Shape(root, "Skip", default).Fill();
        var button = area.Object.Add<Button>();
        area.Object.Add<DefaultFocus>();
        area.Object.Add(new ButtonShortcut { Action = InputActions.Use });
        area.Object.Add(new ButtonShortcut { Action = InputActions.Back });
        KeyCap.Create(kit, area, InputActions.Submit).Element.Pin(AnchorPoint.Bottom, PanelWidth / 2f + 14f, PanelMargin, 36f, 36f)
            .Pivot = AnchorPoint.BottomLeft;
        return button;
    }

    private static ShortAnswerButtonView AddAnswer(UiKit kit, Element answers, int index)
    {
        var style = index == 0 ? ButtonStyleType.CTA : ButtonStyleType.Neutral;
        var button = kit.Button(answers, $"Answer {index + 1}", style, key: null, kit.Icons.Check, ButtonSizeType.Small);
        button.Object.IsActive = false;
        if (index == 0)
        {
            button.Object.Add<DefaultFocus>();

            // The press that hurries the last line must not answer it, but whoever keeps walking may answer.
            button.Object.Add(new EarlyPressGuard { WaitsForRelease = false });
        }

        KeyCap.AddAnswer(kit, button).Element.Pin(AnchorPoint.Right, 22f, 0f, 36f, 36f);
        return new ShortAnswerButtonView(
            button, button.Object.FindDescendant("Icon")!.Require<Image>(), button.Object.FindDescendant("Label")!.Require<Label>());
    }
}
