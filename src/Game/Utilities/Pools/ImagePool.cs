using Skyline.Engine.Ui.Elements;

namespace Skyline.Utilities.Pools;

/// <summary>A pool of UI images.</summary>
public sealed class ImagePool : UiPool<Image>;
