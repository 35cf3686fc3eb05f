namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>A command's class lacks the event that holds its listeners.</summary>
public sealed class NotFoundEventException : Exception
{
    public NotFoundEventException()
    {
    }

    public NotFoundEventException(string eventName, Type type) : base($"Can't find event({eventName} in {type.Name})")
    {
    }
}
