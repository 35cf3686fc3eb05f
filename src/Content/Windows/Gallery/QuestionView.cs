using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Windows;
using Skyline.Engine.Windows.Controls;
using Skyline.Engine.Windows.Elements;
using Skyline.Engine.Windows.Layout;
using Skyline.Engine.Windows.Motion;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Content.Windows.Gallery;

/// <summary>A modal confirmation; restores the previous focus when it closes.</summary>
internal sealed class QuestionView : PopupViewBase<QuestionViewModel>
{
    private ClipPlayer _motion = null!;
    private Control _stay = null!;
    private Control? _asker;

    public static Template<QuestionView> Create(WindowKit kit) => new("Question", () =>
    {
        var tree = new SceneObject("") { IsActive = false };
        var view = tree.Add<QuestionView>();
        var root = tree.Add<Element>().Fill();
        tree.Add(new Box { Style = new BoxStyle { Fill = Palette.Ink with { A = 0.72f } } });
        var panel = kit.Panel(root, "Panel", "gallery.question", Palette.Coral).Pin(Spot.Center, 0f, 0f, 760f, 330f);
        var text = kit.Phrase(panel, "Text", TextRole.Body, "gallery.warning");
        (text.Size, text.Alignment) = (28f, Spot.Center);
        text.Element.Fill(new Margins(48f, 44f, 48f, 128f));
        var row = WindowKit.Stack(panel, "Answers", isColumn: false, 26f, new Margins(44f, 0f)).Pin(Spot.Bottom, 0f, 36f, 760f, 80f);
        Answer("Leave", ButtonStyleType.Cancel, "gallery.leave", () => view.ViewModel.Leave.Execute());
        view._stay = Answer("Stay", ButtonStyleType.CTA, "gallery.stay", () => view.ViewModel.Stay.Execute());
        view._motion = panel.Object.Add<ClipPlayer>().With(WindowMotion.PopIn());
        return tree;

        Control Answer(string name, ButtonStyleType style, string key, Action act)
        {
            var answer = kit.Button(row, name, style, key);
            answer.Object.Add(new LayoutHint { Preferred = new Vector2(1f, 0f), Flexible = new Vector2(1f, 0f) });
            answer.Clicked += act;
            return answer;
        }
    });

    public override void Show(Action? completeAction)
    {
        _asker = Runtime.Windows.Focus;
        base.Show(completeAction);
        _motion.Play();
        _stay.Focus();
    }

    public override void Hide(Action? completeAction)
    {
        base.Hide(completeAction);
        _asker?.Focus();
    }
}
