namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>One end of a data binding: a member of an object.</summary>
public interface IDataBindTarget<T>
{
    object Owner { get; }

    string MemberName { get; }

    T GetValue();

    void SetValue(T value);
}
