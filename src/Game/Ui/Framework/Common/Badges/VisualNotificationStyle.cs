namespace Skyline.Ui.Framework.Common.Badges;

/// <summary>What a badge shows.</summary>
public enum VisualNotificationStyle
{
    Count = 0,

    /// <summary>An icon in place of the number.</summary>
    Info = 1,
}
