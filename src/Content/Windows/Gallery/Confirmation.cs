using System.Numerics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;
using Skyline.Engine.Windows;
using Skyline.Engine.Windows.Controls;
using Skyline.Engine.Windows.Elements;
using Skyline.Engine.Windows.Layout;
using Skyline.Engine.Windows.Motion;
using Skyline.Ui.Framework.Common.Styles;

namespace Skyline.Content.Windows.Gallery;

/// <summary>A question that has to be answered before anything else; going back means staying.</summary>
internal sealed class Confirmation : Component
{
    private Control? _asker;

    public static void Open(WindowKit kit, Element parent)
    {
        var tree = new SceneObject("Confirmation");
        var question = tree.Add(new Confirmation { _asker = Runtime.Current.Windows.Focus });
        var root = tree.Add<Element>().Fill();
        tree.Add(new Box { Style = new BoxStyle { Fill = Palette.Ink with { A = 0.72f } } });
        var panel = kit.Panel(root, "Question", "gallery.question", Palette.Coral).Pin(Spot.Center, 0f, 0f, 760f, 330f);
        var text = kit.Phrase(panel, "Text", TextRole.Body, "gallery.warning");
        (text.Size, text.Alignment) = (28f, Spot.Center);
        text.Element.Fill(new Margins(48f, 44f, 48f, 128f));
        var row = WindowKit.Stack(panel, "Answers", isColumn: false, 26f, new Margins(44f, 0f));
        row.Pin(Spot.Bottom, 0f, 36f, 760f, 80f);
        var leave = kit.Button(row, "Leave", ButtonStyleType.Cancel, "gallery.leave");
        var stay = kit.Button(row, "Stay", ButtonStyleType.CTA, "gallery.stay");
        foreach (var answer in new[] { leave, stay })
        {
            answer.Object.Add(new LayoutHint { Preferred = new Vector2(1f, 0f), Flexible = new Vector2(1f, 0f) });
            answer.Clicked += question.Close;
        }

        var player = panel.Object.Add<ClipPlayer>().With(WindowMotion.PopIn());
        Runtime.Current.Scenes.Place(tree, parent.Object);
        player.Play();
        stay.Focus();
    }

    protected override void OnEnabled() => Runtime.Windows.Cancelled += Close;

    protected override void OnDisabled() => Runtime.Windows.Cancelled -= Close;

    private void Close()
    {
        Object.Destroy();
        _asker?.Focus();
    }
}
