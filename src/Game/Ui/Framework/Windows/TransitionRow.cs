namespace Skyline.Ui.Framework.Windows;

/// <summary>What happens on the way from one window to another, in order.</summary>
public sealed record TransitionRow(WindowTransition Transition, params IReadOnlyList<ITransitionAction> Actions);
