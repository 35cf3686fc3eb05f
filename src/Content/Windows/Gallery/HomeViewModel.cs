using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Content.Windows.Gallery;

/// <summary>The ways that lead on from the first screen.</summary>
internal sealed class HomeViewModel : PageViewModel
{
    public IActionCommand OpenSquad { get; } = new ActionCommand();

    public IActionCommand OpenSettings { get; } = new ActionCommand();
}
