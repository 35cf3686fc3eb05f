namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>One live link from a member of a view model to a member of its view.</summary>
public interface IBindingConnection
{
    /// <summary>Subscribes to the view model and applies its current value.</summary>
    void Bind();

    void UnBind();
}
