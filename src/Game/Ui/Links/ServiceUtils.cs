using Skyline.Engine.Core;

namespace Skyline.Ui.Links;

/// <summary>Opens web addresses in the browser.</summary>
public static class ServiceUtils
{
    /// <inheritdoc cref="Runtime.OpenUrl"/>
    public static void OpenUrl(string url) => Runtime.Current.OpenUrl(url);
}
