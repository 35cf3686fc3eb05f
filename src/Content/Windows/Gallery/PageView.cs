using Skyline.Engine.Scenes;
using Skyline.Engine.Windows;
using Skyline.Engine.Windows.Controls;
using Skyline.Engine.Windows.Motion;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Content.Windows.Gallery;

/// <summary>A gallery screen: slides in and restores the keyboard/gamepad focus it had when it was left.</summary>
internal abstract class PageView<T> : ScreenViewBase<T> where T : PageViewModel
{
    private ClipPlayer _motion = null!;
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
        if (Runtime.Windows.Focus is { } focus && focus != _back && focus.Object.IsBelow(Object))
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

    protected Element AddBoard(WindowKit kit, Element root, string titleKey)
    {
        var board = WindowKit.Board(root);
        _motion = board.Object.Add<ClipPlayer>().With(WindowMotion.SlideIn());
        var title = kit.Phrase(board, "Title", TextRole.Display, titleKey);
        title.Element.Pin(Spot.TopLeft, 64f, 34f, 1150f, 130f);
        (title.IsWrapped, title.IsShrunkToFit) = (false, true);
        return board;
    }

    protected void AddBackButton(WindowKit kit, Element board)
    {
        var back = kit.Button(board, "Back", ButtonStyleType.Neutral, "gallery.back", kit.Icons.Back, ButtonSizeType.Small);
        back.Element.Pin(Spot.BottomLeft, 70f, 26f, 230f, 60f);
        back.Clicked += () => ViewModel.Back.Execute();
        _back = back;
    }
}
