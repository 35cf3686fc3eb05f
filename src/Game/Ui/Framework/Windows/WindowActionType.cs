namespace Skyline.Ui.Framework.Windows;

/// <summary>What a transition does with a window.</summary>
public enum WindowActionType
{
    Show = 0,
    Hide = 1,
}
