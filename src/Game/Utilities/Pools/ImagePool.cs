using Skyline.Engine.Windows.Elements;

namespace Skyline.Utilities.Pools;

/// <summary>A pool of a window's pictures.</summary>
public sealed class ImagePool : UiPool<Image>;
