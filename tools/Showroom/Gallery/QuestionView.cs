/*
 * Asks the player to confirm leaving, in a popup over a dimmed screen. Create builds the inactive
 * tree and stores the Stay button and the animator in the view's fields, which Show relies on.
 * Each answer only executes a command of the view model; closing is left to whoever listens. Show
 * and Hide share _asker to hand the focus back.
 */
using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Showroom.Gallery;

/// <summary>A modal confirmation; restores the previous focus when it closes.</summary>
internal sealed class QuestionView : PopupViewBase<QuestionViewModel>
{
    private UiAnimator _motion = null!;
    private Control _stay = null!;
    private Control? _asker;

    public static Template<QuestionView> Create(UiKit kit) => new("Question", () =>
    {
        var tree = new SceneObject("") { IsActive = false };
        var view = tree.Add<QuestionView>();
        var root = tree.Add<Element>().Fill();
        tree.Add(new Box { Style = new BoxStyle { Fill = Palette.Ink with { A = 0.72f } } });
        var panel = kit.Panel(root, "Panel", "gallery.question", Palette.Coral).Pin(AnchorPoint.Center, 0f, 0f, 760f, 330f);
        var text = kit.Phrase(panel, "Text", TextRole.Body, "gallery.warning");
        text.Size = 28f;
        text.Alignment = AnchorPoint.Center;
        // The bottom margin of 128 keeps the text clear of the answers, whose row ends 36 + 80 =
        // 116 above the panel's edge.
        text.Element.Fill(new Margins(48f, 44f, 48f, 128f));
        var row = UiKit.Stack(panel, "Answers", isColumn: false, 26f, new Margins(44f, 0f)).Pin(AnchorPoint.Bottom, 0f, 36f, 760f, 80f);
        Answer("Leave", ButtonStyleType.Cancel, "gallery.leave", () => view.ViewModel.Leave.Execute());
        view._stay = Answer("Stay", ButtonStyleType.CTA, "gallery.stay", () => view.ViewModel.Stay.Execute());
        view._motion = panel.Object.Add<UiAnimator>().With(WindowAnimations.PopIn());
        return tree;

        Control Answer(string name, ButtonStyleType style, string key, Action act)
        {
            var answer = kit.Button(row, name, style, key);
            // Equal widths and equal shares of the spare room make both buttons the same size,
            // however long their texts are.
            answer.Object.Add(new LayoutHint { Preferred = new Vector2(1f, 0f), Flexible = new Vector2(1f, 0f) });
            answer.Clicked += act;
            return answer;
        }
    });

    public override void Show(Action? completeAction)
    {
        // Must come before _stay takes the focus, or the asker would be lost.
        _asker = Runtime.Ui.Focus;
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
