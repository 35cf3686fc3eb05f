using System.Reflection;

namespace Skyline.TestSupport;

/// <summary>
/// Stands in for an interface of which a test needs only a part: a property gives back what it was given,
/// a call is noted and answers what the test has set for it, else nothing.
/// </summary>
public class Dummy : DispatchProxy
{
    private readonly Dictionary<string, object?> _answers = [];
    private readonly List<string> _calls = [];

    public static T Of<T>(params (string Member, object? Answer)[] answers) where T : class
    {
        var dummy = Create<T, Dummy>();
        foreach (var (member, answer) in answers)
        {
            Set(dummy, member, answer);
        }

        return dummy;
    }

    /// <summary>Sets a property, or what a call answers: a value, or a function of the call's arguments.</summary>
    public static void Set(object dummy, string member, object? answer) => ((Dummy)dummy)._answers[member] = answer;

    /// <summary>Raises an event of the stand-in.</summary>
    public static void Raise(object dummy, string name, params object?[] arguments) =>
        (((Dummy)dummy)._answers.GetValueOrDefault(name) as Delegate)?.DynamicInvoke(arguments);

    /// <summary>All calls since the last reading, with their arguments.</summary>
    public static string Calls(object dummy)
    {
        var calls = ((Dummy)dummy)._calls;
        var told = string.Join(' ', calls);
        calls.Clear();
        return told;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        var name = method!.Name;
        var (kind, member) = method.IsSpecialName ? (name[..name.IndexOf('_')], name[(name.IndexOf('_') + 1)..]) : ("call", name);
        var answer = _answers.GetValueOrDefault(member);
        switch (kind)
        {
            case "set":
                _answers[member] = arguments![0];
                return null;
            case "add":
                _answers[member] = Delegate.Combine((Delegate?)answer, (Delegate)arguments![0]!);
                return null;
            case "remove":
                _answers[member] = Delegate.Remove((Delegate?)answer, (Delegate)arguments![0]!);
                return null;
            case "call":
                _calls.Add($"{name}({string.Join(", ", arguments!)})");
                answer = answer is Delegate function ? function.DynamicInvoke(arguments) : answer;
                break;
        }

        var type = method.ReturnType;
        return answer ?? (type.IsValueType && type != typeof(void) ? Activator.CreateInstance(type) : null);
    }
}
