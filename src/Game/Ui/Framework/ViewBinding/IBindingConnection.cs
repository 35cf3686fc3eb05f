namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>One live link from a member of a view model to a member of its view.</summary>
public interface IBindingConnection
{
    /// <summary>Starts to follow the view model and hands over its current value.</summary>
    void Bind();

    void UnBind();
}
