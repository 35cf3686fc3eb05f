using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Showroom.Gallery;

/// <summary>A gallery screen: slides in and restores the keyboard/gamepad focus it had when it was left.</summary>
internal abstract class PageView<T> : ScreenViewBase<T> where T : PageViewModel
{
    private UiAnimator _motion = null!;
    private Control? _back;

    /// <summary>The control that gets the focus when the screen opens.</summary>
    protected Control? Focus { get; set; }

    public override void Show(Action? completeAction)
    {
        base.Show(completeAction);
        _motion.Play();
        Focus?.Focus();
    }

    public override void Hide(Action? completeAction)
    {
        // Never remember the back button: the next press after returning would leave again.
        if (Runtime.Ui.Focus is { } focus && focus != _back && focus.Object.IsDescendantOf(Object))
        {
            Focus = focus;
        }

        base.Hide(completeAction);
    }

    /// <summary>Creates a hidden screen with a backdrop, which the callback fills.</summary>
    protected static Template<TView> Create<TView>(string name, Action<TView, Element> fill) where TView : PageView<T>, new() =>
        new(name, () =>
        {
            var tree = new SceneObject("") { IsActive = false };
            fill(tree.Add<TView>(), tree.Add<Element>().Fill());
            return tree;
        });

    protected Element AddContentArea(UiKit kit, Element root, string titleKey)
    {
        var board = UiKit.ContentArea(root);
        _motion = board.Object.Add<UiAnimator>().With(WindowAnimations.SlideIn());
        var title = kit.Phrase(board, "Title", TextRole.Display, titleKey);
        title.Element.Pin(AnchorPoint.TopLeft, 64f, 34f, 1150f, 130f);
        title.IsWrapped = false;
        title.ShrinksToFit = true;
        return board;
    }

    protected void AddBackButton(UiKit kit, Element board)
    {
        var back = kit.Button(board, "Back", ButtonStyleType.Neutral, "gallery.back", kit.Icons.Back, ButtonSizeType.Small);
        back.Element.Pin(AnchorPoint.BottomLeft, 70f, 26f, 230f, 60f);
        back.Clicked += () => ViewModel.Back.Execute();
        _back = back;
    }
}
