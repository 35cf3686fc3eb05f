using System.Numerics;
using Skyline.App.Startup;
using Skyline.Content.Configuration;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Layout;
using Skyline.Ui.Framework.Common.Styles;

namespace Skyline.Content.Ui.Startup;

/// <inheritdoc cref="IStartFailureWindow"/>
internal sealed class StartFailureWindow(Runtime runtime) : IStartFailureWindow
{
    private const int MaxErrorLength = 240;

    public void Show(string phraseKey, Exception error, params IReadOnlyList<StartFailureChoice> choices)
    {
        // Uses its own UI kit, because loading the game's content may be what failed.
        var kit = new UiKit(PhraseBook.Load(), new UiIcons());
        var tree = new SceneObject("StartFailure");
        var canvas = tree.Add(new Canvas { Order = int.MaxValue });
        UiKit.Shape(canvas, "Shade", new BoxStyle { Fill = Palette.Ink with { A = 0.8f } }).Fill();
        var panel = kit.Panel(canvas, "Panel", "startup.failed.title", Palette.Coral).Pin(AnchorPoint.Center, 0f, 0f, 1080f, 460f);
        var text = kit.Phrase(panel, "Text", TextRole.Body, phraseKey);
        text.Size = 28f;
        text.Alignment = AnchorPoint.Center;
        text.Element.Fill(new Margins(48f, 56f, 48f, 230f));
        var details = kit.Text(panel, "Details", TextRole.Note, Shorten(error.Message));
        details.Alignment = AnchorPoint.Center;
        details.Element.Fill(new Margins(48f, 220f, 48f, 130f));

        var row = UiKit.Stack(panel, "Choices", isColumn: false, 26f, new Margins(44f, 0f));
        row.Pin(AnchorPoint.Bottom, 0f, 36f, 1080f, 80f);
        foreach (var choice in choices)
        {
            var style = choice == choices[0] ? ButtonStyleType.CTA : ButtonStyleType.Neutral;
            var button = kit.Button(row, choice.PhraseKey, style, choice.PhraseKey);
            button.Object.Add(new LayoutHint { Preferred = new Vector2(1f, 0f), Flexible = new Vector2(1f, 0f) });
            button.Clicked += () =>
            {
                tree.Destroy();
                choice.Choose();
            };
        }

        runtime.Input.CapturesPointer = false;
        runtime.Scenes.Add(tree, scene: runtime.Scenes.Persistent, inject: false);
    }

    private static string Shorten(string message) => message.Length > MaxErrorLength ? $"{message[..MaxErrorLength]}…" : message;
}
