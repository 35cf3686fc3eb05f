using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Shows nothing.</summary>
public sealed class EmptyScreenView : ScreenViewBase<EmptyScreenViewModel>;
