using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>A screen without content, for when the game needs none: opening it closes the one before.</summary>
public sealed class EmptyScreenViewModel : ScreenViewModelBase;
