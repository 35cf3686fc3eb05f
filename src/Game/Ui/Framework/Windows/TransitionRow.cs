namespace Skyline.Ui.Framework.Windows;

/// <summary>The actions of one transition, in order.</summary>
public sealed record TransitionRow(WindowTransition Transition, params IReadOnlyList<ITransitionAction> Actions);
