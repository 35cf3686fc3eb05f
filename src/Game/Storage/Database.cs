using Skyline.Engine.Core;

namespace Skyline.Storage;

/// <summary>A list of authored items, one of which is current; the preferences remember which.</summary>
public abstract class Database<T>
    where T : DBObject
{
    private Action? _setObject;

    public List<T> ObjectsList { get; init; } = [];

    public int CurrentObjectIndex => CurrentObject is { } current ? ObjectsList.IndexOf(current) : -1;

    /// <summary>The chosen item; the first one where the choice is no longer on the list.</summary>
    public T? CurrentObject
    {
        get
        {
            var key = CurrentObjectKey;
            return ObjectsList.Find(item => item.SecretUniqueKey == key) ?? ObjectsList.FirstOrDefault();
        }

        set
        {
            ArgumentNullException.ThrowIfNull(value);
            if (value.SecretUniqueKey != CurrentObjectKey)
            {
                CurrentObjectKey = value.SecretUniqueKey;
                SetObject();
            }
        }
    }

    public string CurrentObjectKey
    {
        get => Runtime.Current.Preferences.GetString(GetCurrentObjectTag(), ObjectsList.FirstOrDefault()?.SecretUniqueKey ?? "");
        set => Runtime.Current.Preferences.SetProtected(GetCurrentObjectTag(), value);
    }

    /// <summary>Calls the action whenever another item becomes the current one.</summary>
    public void SubscribeToUpdateObject(Action action) => _setObject += action;

    public void UnsubscribeToUpdateObject(Action action) => _setObject -= action;

    public void SetObject() => _setObject?.Invoke();

    /// <summary>The preference that holds the current item's key.</summary>
    protected abstract string GetCurrentObjectTag();
}
