using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Showroom.Gallery;

/// <summary>The commands of the gallery's first screen.</summary>
internal sealed class HomeViewModel : PageViewModel
{
    public IActionCommand OpenLists { get; } = new ActionCommand();

    public IActionCommand OpenSettings { get; } = new ActionCommand();
}
