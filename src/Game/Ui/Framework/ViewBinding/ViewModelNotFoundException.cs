namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>No view model of a type could be made.</summary>
public sealed class ViewModelNotFoundException(Type type) : Exception($"ViewModel of type ({type.Name}) not found");
