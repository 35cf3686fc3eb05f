using Skyline.Engine.Windows.Elements;

namespace Skyline.Utilities.Pools;

/// <summary>A pool of UI labels.</summary>
public sealed class TextPool : UiPool<Label>;
