using Skyline.Engine.Ui.Controls;

namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>How buttons of a style look in each of their states.</summary>
public sealed record ButtonStyleConfig(ButtonStyleType StyleType, IReadOnlyDictionary<ControlState, ControlStyle> Looks);
