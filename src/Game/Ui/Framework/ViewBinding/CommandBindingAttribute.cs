namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Marks a command of a view model, and names the view's method that runs with it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class CommandBindingAttribute(string targetName) : Attribute
{
    public string TargetName { get; } = targetName;
}
