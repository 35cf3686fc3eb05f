namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Marks a member of a view model whose value the view shows, and names the view's member for it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class DataBindingAttribute(string targetName) : Attribute
{
    public string TargetName { get; } = targetName;
}
