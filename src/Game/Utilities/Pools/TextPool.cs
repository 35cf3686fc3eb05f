using Skyline.Engine.Windows.Elements;

namespace Skyline.Utilities.Pools;

/// <summary>A pool of a window's texts.</summary>
public sealed class TextPool : UiPool<Label>;
