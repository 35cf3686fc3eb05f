using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common;

/// <summary>Shows nothing.</summary>
public sealed class EmptyScreenView : ScreenViewBase<EmptyScreenViewModel>;
